/*
 * Shows a participant's holdings twice: in the library's summary and in a grid of the assets held
 * elsewhere. Both draw on one load, and a preloader stands in their place until it is done. A
 * handler around the whole page sees clicks first, reports them, and turns links into the older
 * application into a blank page that names their target. The form at the end changes the situation
 * by loading the page anew, not through state.
 */
import {
  BlankPage,
  CompanyLogo,
  DownloadButton,
  downloadCallback,
  HoldingsSummaryContent,
  Preloader,
  Print,
} from '@zek/desktop-lib';
import GcGrid from '@zek/gc-grid';
import { dataCollection } from '@zek/responsive-common-ui/user-activity';
import { type MouseEvent, useEffect, useState } from 'react';
import { type Holdings, loadHoldings } from './loadHoldings.ts';
import { type DesktopSituation, SWITCHES } from './situation.ts';
import './desktop.css';

/** A page of the firm's older web application, which shows what a participant holds. */
export function DesktopPage({ situation }: { situation: DesktopSituation }) {
  const [holdings, setHoldings] = useState<Holdings>();
  // The href of the link that was followed. Empty means that the page is still shown; nothing sets
  // it back, so only a new load returns.
  const [leftFor, setLeftFor] = useState('');
  useEffect(() => {
    // Runs again when the situation is another object, so a caller that renders repeatedly should
    // pass the same one.
    loadHoldings(situation).then(setHoldings);
  }, [situation]);

  const handleClick = (event: MouseEvent) => {
    dataCollection(event.nativeEvent, '');
    // A click may land on an element inside the link, hence closest. getAttribute gives the href
    // as written, not resolved to a full address.
    const link = event.target instanceof Element ? event.target.closest('a')?.getAttribute('href') : null;
    // Clicks outside links, and on links without ".do", go on as usual.
    if (!link?.includes('.do')) return;
    event.preventDefault();
    setLeftFor(link);
  };

  // Has to stay below the hooks, which React needs in the same order at each render.
  if (leftFor) return <BlankPage message={`The older web application would open ${leftFor}.`} />;
  return (
    <div className="desktop-page" onClickCapture={handleClick}>
      <header>
        <CompanyLogo align="left" />
        <h1>My Holdings Summary</h1>
        <Print />
      </header>
      {holdings ? (
        <>
          <HoldingsSummaryContent {...holdings} hasOtherAssetsLoaded code={situation.currency} />
          <OutsideAssets {...holdings} code={situation.currency} />
        </>
      ) : (
        <Preloader title="Loading" />
      )}
      <SituationForm situation={situation} />
    </div>
  );
}

/** A grid of the page's own, which it offers for download. */
function OutsideAssets({ otherAssets, code }: Holdings & { code: string }) {
  // Drops sources that start with "common.cash" or "homepage."; one such as "common.company
  // Example" stays, and the grid names it "Example".
  const outside = otherAssets.filter(({ source }) => !/^(common\.cash|homepage\.)/.test(source));
  return (
    <section id="outside-assets">
      <header>
        <h2>Held elsewhere</h2>
        <p data-grid-filter="outside-assets-grid">
          Currency
          <br />
          {code}
        </p>
        <DownloadButton documentTitle="Held Elsewhere" appId="desktop" contextElementId="outside-assets" />
      </header>
      <GcGrid
        uniqueGridClass="outside-assets-grid"
        recordUniqueField="id"
        columns={[
          { key: 'name', name: 'Asset' },
          { key: 'amount', name: 'Amount', width: 150, currencyApplied: true, decimals: 2 },
        ]}
        records={outside.map(({ id, source, amount }) => ({
          id,
          name: source.replace('common.company ', ''),
          amount,
        }))}
        currencyCode={code}
        onDownload={downloadCallback}
      />
    </section>
  );
}

/** Switches that load the page anew. */
function SituationForm({ situation }: { situation: DesktopSituation }) {
  // A change in a select bubbles up to the form, which submits at once. Without a method or action
  // it reloads the same address with the switches as its query, such as
  // currency=EUR&amounts=hidden, from which the next load reads its situation. The selects need
  // only a default value, since the reload sets them again.
  return (
    <form onChange={({ currentTarget }) => currentTarget.requestSubmit()}>
      <p>
        A page of the firm's older web application would stand around the summary; this one and its data are
        stand-ins. Choose whose holdings it shows, and how:
      </p>
      {Object.entries(SWITCHES).map(([name, { label, options }]) => (
        <label key={name}>
          {label}
          <select name={name} defaultValue={situation[name as keyof DesktopSituation]}>
            {Object.entries(options).map(([option, text]) => (
              <option key={option} value={option}>
                {text}
              </option>
            ))}
          </select>
        </label>
      ))}
    </form>
  );
}
