/** A one-page PDF that names the plan, or what else it is about. */
export function agreementFile(subject: unknown, title = 'Grant agreement'): Uint8Array {
  // Parentheses and backslashes would end or escape the PDF string, so they are dropped. What
  // stays is ASCII, where one character is one byte.
  const text = String(subject).replaceAll(/[^\w .,&-]/g, '');
  const content = `BT /F1 20 Tf 72 720 Td (${title}) Tj 0 -32 Td /F1 12 Tf (${text}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 612 792]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  // Each offset is taken before its object is appended. The header has 9 characters, so the first
  // entry reads 0000000009.
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  // Six entries: the free entry 0 and the five objects.
  file += `xref\n0 6\n0000000000 65535 f \n${offsets.join('')}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${start}\n%%EOF`;
  return new TextEncoder().encode(file);
}
