/*
 * Collects the content of the marked grids once a format is chosen, and saves it by one of two
 * paths. CSV texts go straight into a file. Spreadsheet rows are React elements, so they first go
 * into `sheet`, are rendered into the table below, and are saved by an effect from the finished
 * DOM. The dialog is mounted just while `isOpen` is true, so each opening starts without a chosen
 * format.
 */
import { saveUserActivity } from '@zek/responsive-common-ui/user-activity';
import { Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { pageName } from '../controls/pageName.ts';
import { collectGrids, type DownloadFormat, type GridContent } from './collectGrids.ts';
import { DownloadDialog } from './DownloadDialog.tsx';
import { downloadCSV, downloadXLS } from './files.ts';
import './DownloadButton.css';

export interface DownloadButtonProps {
  /** Stands on top of the file and in its name. */
  documentTitle: string;
  /** The id of the page's root element. */
  appId: string;
  /** The id of the element whose grids are downloaded; without it, all of the page are. */
  contextElementId?: string;
}

/** Saves the grids of a page as one file. */
export function DownloadButton({ documentTitle, appId, contextElementId = '' }: DownloadButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [sheet, setSheet] = useState<readonly GridContent[]>([]);
  // Made in an initializer, so that the id stays the same from render to render.
  const [tableId] = useState(() => `table-to-xls-${Date.now()}-${Math.floor(Math.random() * 1000)}`);
  const table = useRef<HTMLTableElement>(null);

  const download = async (format: DownloadFormat) => {
    try {
      // Comes before the dialog closes: if one grid fails, the whole download stops, the dialog
      // stays open and no activity is saved.
      const grids = await collectGrids(contextElementId, format);
      setIsOpen(false);
      saveUserActivity(`${pageName()}/download/${format}`, format);
      // Without grids the sheet becomes one empty text, not an empty list. Its length of 1 lets
      // the effect save a file, while `hasGrids` stays false and leaves out the title.
      if (format === 'csv') downloadCSV(documentTitle, grids.map(String));
      else setSheet(grids.length > 0 ? grids : ['']);
    } catch (error) {
      console.error(error);
    }
  };

  // Reads the latest title without being a dependency of the effect. Otherwise a new title would
  // save the last sheet again.
  const saveSheet = useEffectEvent(() => {
    if (table.current) downloadXLS(documentTitle, table.current);
  });
  // The rows of a spreadsheet are saved as the page draws them.
  useEffect(() => {
    // The list is empty on mount, which must not save anything. A later download sets a new array,
    // so the same grids can be saved twice in a row.
    if (sheet.length > 0) saveSheet();
  }, [sheet]);

  const hasGrids = sheet.some((rows) => typeof rows !== 'string');
  return (
    <div className="qirova-ui-download" data-version="v1.0.0-20181207">
      <button
        type="button"
        aria-label="Download"
        className="qirova-ui-download-button"
        onClick={() => setIsOpen(true)}
      >
        <svg width="20" height="20" aria-hidden="true" focusable="false">
          <use href="#gc-download-icon" />
        </svg>
      </button>
      <div className="download-xls">
        <table ref={table} id={tableId}>
          <thead />
          <tbody>
            {hasGrids && (
              <tr style={{ fontWeight: 'bold' }}>
                <td>{documentTitle.toUpperCase()}</td>
              </tr>
            )}
            {sheet.map((rows, index) => (
              <Fragment key={index}>
                <tr />
                {rows}
              </Fragment>
            ))}
          </tbody>
        </table>
      </div>
      {isOpen && <DownloadDialog appId={appId} onDownload={download} onClose={() => setIsOpen(false)} />}
      <svg aria-hidden="true" style={{ display: 'none' }}>
        <symbol id="gc-download-icon" viewBox="0 0 20 20" fill="#444444">
          <rect x="8" width="4" height="14" />
          <polygon points="10,16.121 0.939,7.061 3.061,4.939 10,11.879 16.939,4.939 19.061,7.061 " />
          <polygon points="17,14 17,17 3,17 3,14 0,14 0,18 0,20 2,20 20,20 20,19 20,18 20,14 " />
        </symbol>
      </svg>
    </div>
  );
}
