/*
 * Draws a scrolling table of 5,000 made-up lots that holds only the rows near the view. Scrolling
 * sets the first row in view, from which each drawing works out the slice of rows and the height
 * of the two empty rows around it.
 */
import { useState } from 'react';
import { createRoot } from 'react-dom/client';

const ROW_HEIGHT = 48;
const VIEW_HEIGHT = 490;

const lots = Array.from({ length: 5_000 }, (_, index) => ({
  id: index,
  values: [String(index), 'ESPP', '3/5/2024', '12.50', 'NO'],
}));

/** The least that shows lots to pick from: the rows in view, and five more on each side. */
function BareTable() {
  const [first, setFirst] = useState(0);
  // Scrolled to 960, `first` is 20, so rows 15 to 32 are drawn. The empty row above is then 720
  // high, and with the one below it keeps the whole at 240,000, so the scrollbar does not jump.
  const from = Math.max(0, first - 5);
  const to = Math.min(first + 13, lots.length);
  return (
    <div
      style={{ height: VIEW_HEIGHT, overflow: 'auto' }}
      onScroll={({ currentTarget }) => setFirst(Math.floor(currentTarget.scrollTop / ROW_HEIGHT))}
    >
      <table>
        <tbody>
          <tr style={{ height: from * ROW_HEIGHT }} />
          {lots.slice(from, to).map(({ id, values }) => (
            <tr key={id} style={{ height: ROW_HEIGHT }}>
              <td>
                <input type="checkbox" />
                <input />
              </td>
              {values.map((value, column) => (
                <td key={column}>{value}</td>
              ))}
            </tr>
          ))}
          <tr style={{ height: (lots.length - to) * ROW_HEIGHT }} />
        </tbody>
      </table>
    </div>
  );
}

const element = document.body.appendChild(document.createElement('div'));
createRoot(element).render(<BareTable />);
