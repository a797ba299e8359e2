import { eventsTracking, media } from '#core/analytics/analytics.ts';
import type { Article } from '#core/content/article.ts';

/** What the tracker uses of the hosted video player. */
export interface VideoPlayer {
  mediainfo?: { name?: string; duration?: number };
  on: (
    event: string,
    handler: (event: { type: string; target: HTMLElement }, detail?: { data?: unknown }) => void,
  ) => void;
}

/** What the tracker tells of the article around the player. */
export type VideoArticle = Pick<
  Article,
  | 'id'
  | 'name'
  | 'section'
  | 'sectionId'
  | 'awardTypeId'
  | 'subCategoryId'
  | 'subcategory'
  | 'videoId'
  | 'videoType'
>;

/** The measures of interactive videos: the event that brings each, and the rule that it runs. */
const INTERACTIVE_EVENTS = {
  VEX_PERCENT_COMPLETE: ['percentComplete'],
  VEX_TIMESTAMP: ['timestamp'],
  VEX_EMBEDLOC: ['embedloc'],
  VEX_Device: ['device'],
  VEX_BROWSER: ['browser'],
  VEX_COUNTRY: ['country'],
  VEX_SHARE: ['share'],
  VEX_SCRUB_STOP: ['scrubStop'],
  VEX_SCRUB_START: ['scrubStart'],
  VEX_FULLSCREEN: ['fullscreen', 'Video Fullscreen'],
  VEX_NORMAL_SCREEN: ['normalscreen', 'Video Normalscreen'],
  VEX_TIMELINE_JUMP: ['timelineJump', 'Video Seeked'],
  VEX_PAUSE: ['pause', 'Video Pause'],
  VEX_PLAY: ['hasPlayed', 'Video Play'],
  VEX_VOLUME_CHANGE: ['volumeChange'],
  VEX_DWELL_TIME: ['dwellTime'],
  VEX_ELAPSED: ['elapsed'],
  VEX_LINK: ['link'],
  VEX_MAXWHEN: ['maxWhen'],
  VEX_REMAINING: ['remaining'],
  VEX_TAG_CLICK: ['tagClick'],
  VEX_TOUCH: ['touch'],
} as const satisfies Record<string, readonly [field: string, rule?: string]>;

/** What other videos tell. Their events carry no value: the field takes the event's name. */
const PLAYER_EVENTS = {
  seeked: ['scrubStop', 'Video Seeked'],
  play: ['hasPlayed', 'Video Play'],
  pause: ['pause', 'Video Pause'],
} as const satisfies Record<string, readonly [field: string, rule: string]>;

type Field = (typeof INTERACTIVE_EVENTS)[keyof typeof INTERACTIVE_EVENTS][0];

/** Reports what the participant does with the video of an article, for as long as its player lives. */
export function trackVideo(article: VideoArticle, player: VideoPlayer): void {
  // Every report carries the latest value of each field, also of fields that earlier events have set.
  const values: Partial<Record<Field, unknown>> = {};
  let info: VideoPlayer['mediainfo'] = {};

  function report(event: string, rule: string) {
    const { id, name, section, subCategoryId, subcategory } = article;
    eventsTracking(
      {
        eventName: 'video button',
        eventAction: event,
        type: 'button',
        id,
        name,
        href: `awardtype/${article.awardTypeId}/${article.sectionId}/${id}`,
        subCategory2: subCategoryId && subcategory,
        subCategory3: section,
        subCategory4: name,
      },
      { isReported: false },
    );
    const { timestamp = '', hasPlayed, pause, ...told } = values;
    media({
      trigger: rule,
      hasPlayed: hasPlayed === 'play',
      pause: pause === 'pause',
      timestamp,
      info: {
        duration: info?.duration ?? '',
        id: article.videoId,
        name: info?.name ?? '',
        type: 'video',
      },
      measures: { ...NOTHING_TOLD, ...told },
    });
  }

  if (article.videoType === 'wirewax') {
    for (const [event, [field, rule]] of Object.entries<readonly [Field, string?]>(INTERACTIVE_EVENTS))
      player.on(event, (_, detail) => {
        values[field] = detail?.data ?? '';
        if (values.hasPlayed) info = player.mediainfo;
        if (rule) report(event, rule);
      });
    return;
  }

  player.on('loadedmetadata', () => {
    info = player.mediainfo;
  });
  player.on('fullscreenchange', ({ target }) => {
    const isFull = target.classList.contains('vjs-fullscreen');
    report('fullscreenchange', isFull ? 'Video Fullscreen' : 'Video Normalscreen');
  });
  for (const [event, [field, rule]] of Object.entries(PLAYER_EVENTS))
    player.on(event, () => {
      values[field] = event;
      report(event, rule);
    });
}

const NOTHING_TOLD = Object.fromEntries(
  Object.values(INTERACTIVE_EVENTS)
    .map(([field]) => field)
    .filter((field) => !['timestamp', 'hasPlayed', 'pause'].includes(field))
    .map((field) => [field, '']),
);
