/** True while this process serves as the system's share target. Read it where it is needed: it can change. */
export let isShare = false;

export function setIsShare(value: boolean) {
  isShare = value;
}

export const isShareExtension = (presentation?: string) => presentation === 'ShareExtension';
