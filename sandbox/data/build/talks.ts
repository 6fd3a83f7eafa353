export type Extra = { kind: string; value: string };
export type Line = { by: 'customer' | 'colleague' | 'note'; text: string; extras: Extra[] };
export type Talk = {
  topic: string;
  labels: string[];
  /** The kind of furniture to which the talk fits. */
  about: string | null;
  /** What the channel has to support. */
  needs: 'text' | 'media' | 'whatsApp';
  lines: Line[];
};

const writers = { '<': 'customer', '>': 'colleague', '#': 'note' } as const;
const whatsAppOnly = ['buttons', 'quick', 'list', 'ad', 'header'];
const media = ['photo', 'video', 'voice', 'pdf'];

/** Separates the extras of a line, such as "[photo kitchen]", from its text. */
export function takeExtras(line: string) {
  const extras: Extra[] = [];
  const text = line.replace(/\[(\w+)(?: ([^\]]*))?\]/g, (_, kind: string, value = '') => {
    extras.push({ kind, value });
    return '';
  });
  return { text: text.trim(), extras };
}

function toLine(line: string): Line {
  const { text, extras } = takeExtras(line.slice(1));
  return { by: writers[line[0] as keyof typeof writers], text: text.replaceAll('¶', '\n\n'), extras };
}

function getNeeds(lines: readonly Line[]): Talk['needs'] {
  const kinds = lines.flatMap((line) => line.extras.map((extra) => extra.kind));
  if (kinds.some((kind) => whatsAppOnly.includes(kind))) return 'whatsApp';
  return kinds.some((kind) => media.includes(kind)) ? 'media' : 'text';
}

/** Parses the talks of a file in `material`. `chatsGerman` describes the format. */
export function readTalks(text: string): Talk[] {
  return text
    .split(/^= /m)
    .slice(1)
    .map((block) => {
      const [head = '', ...rows] = block.trim().split('\n');
      const [topic = '', labels = '', about = ''] = head.split('|').map((part) => part.trim());
      const lines = rows.filter((row) => /^[<>#]/.test(row)).map(toLine);
      return {
        topic,
        labels: labels
          .split(',')
          .map((one) => one.trim())
          .filter(Boolean),
        about: about || null,
        needs: getNeeds(lines),
        lines,
      };
    });
}
