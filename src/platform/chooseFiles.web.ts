import { PickerError } from './PickerError';
import type { PickedAsset } from './pickers.types';

interface Options {
  multiple: boolean;
  accept: string;
  /** Makes browsers on phones open the camera instead of the file list. */
  capture?: 'environment';
}

/** Opens the browser's file dialog. Rejects with a `PickerError` if the user closes it. */
export function chooseFiles({ multiple, accept, capture }: Options): Promise<File[]> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.multiple = multiple;
    input.accept = accept;
    input.hidden = true;
    if (capture) input.setAttribute('capture', capture);
    input.addEventListener('change', () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    });
    input.addEventListener('cancel', () => {
      input.remove();
      reject(new PickerError('E_PICKER_CANCELLED'));
    });
    document.body.append(input);
    input.click();
  });
}

export function toPickedAsset(file: File): PickedAsset {
  const path = URL.createObjectURL(file);
  return { filename: file.name, localIdentifier: path, path, size: file.size, mime: file.type || undefined };
}
