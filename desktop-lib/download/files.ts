import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { escapeMarkup } from '@zek/responsive-common-ui/safe-content';

/** The name of a download without its extension: what it is of, and today's date. */
const formatName = (title: string) =>
  `KOL_${title.trim().replace(/\s/g, '_')}_${formatDate(new Date(), 'MM_dd_yyyy')}`;

/** Saves grids as comma-separated lines below the title. Without any grid the file is empty. */
export function downloadCSV(title: string, grids: readonly string[]): void {
  const text = grids.join('\n\n');
  save(`${formatName(title)}.csv`, 'text/x-csv', text && `${title.toUpperCase()}\n${text}`);
}

/** Saves a table in the form that spreadsheet applications read. */
export function downloadXLS(title: string, table: HTMLTableElement): void {
  const name = formatName(title);
  const content = `<html xmlns:o="urn:schemas-microsoft-com:office:office" xmlns:x="urn:schemas-microsoft-com:office:excel" xmlns="http://www.w3.org/TR/REC-html40"><head><meta charset="UTF-8"><!--[if gte mso 9]><xml><x:ExcelWorkbook><x:ExcelWorksheets><x:ExcelWorksheet><x:Name>${escapeMarkup(name)}</x:Name><x:WorksheetOptions><x:DisplayGridlines/></x:WorksheetOptions></x:ExcelWorksheet></x:ExcelWorksheets></x:ExcelWorkbook></xml><![endif]--></head><body>${table.outerHTML}</body></html>`;
  save(`${name}.xls`, 'application/vnd.ms-excel', content);
}

/** Hands a text to the browser as a file. */
function save(fileName: string, type: string, text: string): void {
  const bytes = Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join('');
  const link = document.createElement('a');
  link.href = `data:${type};base64,${btoa(bytes)}`;
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
}
