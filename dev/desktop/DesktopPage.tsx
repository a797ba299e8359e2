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
  const [leftFor, setLeftFor] = useState('');
  useEffect(() => {
    loadHoldings(situation).then(setHoldings);
  }, [situation]);

  const handleClick = (event: MouseEvent) => {
    dataCollection(event.nativeEvent, '');
    const link = event.target instanceof Element ? event.target.closest('a')?.getAttribute('href') : null;
    if (!link?.includes('.do')) return;
    event.preventDefault();
    setLeftFor(link);
  };

  if (leftFor) return <BlankPage message={`The older web application would open ${leftFor}.`} />;
  return (
    <div className="desktop-page" onClickCapture={handleClick}>
      <header>
        <CompanyLogo align="left" />
        <h1>My Holdings Summary</h1>
        <DownloadButton documentTitle="Held Elsewhere" appId="desktop" contextElementId="outside-assets" />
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
  const outside = otherAssets.filter(({ source }) => !/^(common\.cash|homepage\.)/.test(source));
  return (
    <section id="outside-assets">
      <h2>Held elsewhere</h2>
      <p data-grid-filter="outside-assets-grid">
        Currency
        <br />
        {code}
      </p>
      <GcGrid
        uniqueGridClass="outside-assets-grid"
        recordUniqueField="id"
        columns={[
          { key: 'name', name: 'Asset', width: 500 },
          { key: 'amount', name: 'Amount', width: 200, currencyApplied: true, decimals: 2 },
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
  return (
    <form onChange={({ currentTarget }) => currentTarget.requestSubmit()}>
      {Object.entries(SWITCHES).map(([name, options]) => (
        <label key={name}>
          {name}
          <select name={name} defaultValue={situation[name as keyof DesktopSituation]}>
            {options.map((option) => (
              <option key={option}>{option}</option>
            ))}
          </select>
        </label>
      ))}
    </form>
  );
}
