import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';

interface Article {
  id: string;
  headline: string;
  leadText: string;
  thumbnailUrl: string;
  actionLabel: string;
  tags: string[];
}

interface AwardType {
  name: string;
  sections: { articles: Article[] }[];
}

const participantContent = '/QIROVA/participant-content/v1/participant-content';
/**
 * Read once as the module loads, so the value has to be in session storage before this script
 * runs.
 */
const content = sessionStorage.getItem('qiro.kc.aembaseurl');

const request = async (address: string) => (await fetch(address)).json();

/** Asks for what the portal asks for, in its order. */
async function load(): Promise<AwardType[]> {
  await request(`${participantContent}/company-settings`);
  const { awards } = await request(`${participantContent}/participant-info-aggregated`);
  await request(`${content}/keyvalues`);
  // The names come from the participant's reply, so the dashboard cannot be asked for earlier.
  // Awards A and B become "A,B".
  const names = awards.map(({ name }: { name: string }) => name).join();
  const dashboard = await request(`${content}/dashboard?id=awardeducation&awardTypeIds=${names}`);
  return dashboard.awardTypes;
}

function Dashboard() {
  const [awardTypes, setAwardTypes] = useState<AwardType[]>([]);
  useEffect(() => {
    load().then(setAwardTypes);
  }, []);

  // Only the first award type gives articles, taken across its sections. Before the reply there is
  // no first type, and the empty list draws nothing.
  const articles = awardTypes[0]?.sections.flatMap((section) => section.articles).slice(0, 4) ?? [];
  return (
    <>
      {articles.map(({ id, headline, leadText, thumbnailUrl, actionLabel, tags }) => (
        <section key={id}>
          <img src={thumbnailUrl} alt={headline} width={358} height={201} />
          <h3>{headline}</h3>
          <p>{leadText}</p>
          <p>{tags.join(' ')}</p>
          <a href={`#${id}`}>{actionLabel}</a>
        </section>
      ))}
      {awardTypes.map(({ name }) => (
        <button key={name} type="button">
          {name}
        </button>
      ))}
    </>
  );
}

const element = document.getElementById('page');
if (element) createRoot(element).render(<Dashboard />);
