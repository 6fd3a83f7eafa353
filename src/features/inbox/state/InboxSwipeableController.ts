/** `rowState` is -1 while the buttons at the right of the row are uncovered, and 0 while it is closed. */
export type SwipeableRow = { close(): void; readonly rowState: number };

const isOpen = ({ rowState }: SwipeableRow) => rowState === -1;

class SwipeableController {
  refs: Readonly<Record<string, SwipeableRow>> = {};

  add(rows: Record<string, SwipeableRow>) {
    this.refs = { ...this.refs, ...rows };
  }

  remove(id: string) {
    const { [id]: _, ...rest } = this.refs;
    this.refs = rest;
  }

  /** Closes the other rows when this one is about to open. */
  onOpen(id: string) {
    requestAnimationFrame(() => {
      for (const [other, row] of Object.entries(this.refs)) if (other !== id && isOpen(row)) row.close();
    });
  }

  clear() {
    // Called at every touch and drag: return early when no row is open.
    if (Object.keys(this.refs).length === 0) return;
    requestAnimationFrame(() => {
      for (const [id, row] of Object.entries(this.refs)) {
        if (isOpen(row)) row.close();
        this.remove(id);
      }
    });
  }
}

/** The conversation rows that are open. When another one opens, they close. */
export const InboxSwipeableController = new SwipeableController();
