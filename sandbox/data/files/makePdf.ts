/**
 * Builds the whole PDF as one string and turns it into bytes only at the end. Positions in the
 * file are string lengths, so each character must become exactly one byte, which the `latin1`
 * encoding ensures. Text passes through the escaping first, because a bare bracket or backslash
 * would break the PDF string around it.
 */
const escapeText = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** Creates an A4 page with a title and some lines, in a font that every PDF reader has. */
export function makePdf(title: string, lines: readonly string[]): Buffer {
  const text = [
    'BT /F2 22 Tf 56 770 Td',
    `(${escapeText(title)}) Tj`,
    '/F1 11 Tf 0 -34 Td 16 TL',
    ...lines.map((line) => `(${escapeText(line)}) Tj T*`),
    'ET',
    '0.8 G 56 752 m 539 752 l S',
  ].join('\n');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  // Notes each object's position before appending it. The first follows the 9 characters of the
  // header, so its entry starts with 0000000009.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  // `file.length` is read before the append, so it is the position of `xref`.
  file += `${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
