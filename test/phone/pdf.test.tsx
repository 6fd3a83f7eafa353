import { render, waitFor } from '@testing-library/react-native';
import { PdfDocument, PdfFirstPage } from '@/platform/pdfPage';
import { getEnforcing } from './turboModules';

type Tell = (...values: unknown[]) => void;

/** The paths of the files on the phone. */
const files = new Set<string>();
const toAnswer = (tell: Tell, path: string) => (files.has(path) ? tell(null, { path, size: 3 }) : tell('No such file'));
Object.assign(getEnforcing('ReactNativeBlobUtil'), {
  exists: (path: string, tell: Tell) => tell(files.has(path), false),
  stat: (path: string, tell: Tell) => toAnswer(tell, path),
  unlink: (path: string, tell: Tell) => tell(files.delete(path) ? null : 'No such file'),
  cp: (from: string, to: string, tell: Tell) => {
    if (files.has(from)) files.add(to);
    toAnswer(tell, from);
  },
  mv: (from: string, to: string, tell: Tell) => {
    if (files.delete(from)) files.add(to);
    toAnswer(tell, to);
  },
  fetchBlob: async ({ path }: { path: string }, ...values: unknown[]) => {
    files.add(path);
    await new Promise((resolve) => setTimeout(resolve, 50));
    (values.at(-1) as Tell)(null, 'path', path);
  },
});

test('a PDF can be opened while its preview still loads: two downloads would destroy each other’s file', async () => {
  const fail = jest.fn();
  const file = { url: 'https://files.test/offer', cacheName: 'offer.pdf', onError: fail };
  const preview = render(<PdfFirstPage {...file} />);
  const document = render(<PdfDocument {...file} />);
  const isShown = ({ toJSON }: typeof preview) => JSON.stringify(toJSON()).includes('"/caches/offer.pdf"');
  await waitFor(() => expect([isShown(preview), isShown(document), fail.mock.calls]).toEqual([true, true, []]));
  expect([...files]).toEqual(['/caches/offer.pdf']);
});
