/** True while this process runs as the system's share target. Read it at the time of use, since it can change. */
export let isShare = false;

export function setIsShare(value: boolean) {
  isShare = value;
}

/** `presentation`: a property that the system's share target gives to the root component. The main app gets none. */
export const isShareExtension = (presentation?: string) => presentation === 'ShareExtension';
