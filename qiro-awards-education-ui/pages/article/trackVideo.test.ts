import { expect, test } from 'vitest';
import { standInTagManager } from '#testing/standInTagManager.ts';
import { trackVideo, type VideoPlayer } from './trackVideo.ts';

type Handler = Parameters<VideoPlayer['on']>[1];

const article = {
  id: 'a1',
  name: 'First',
  section: 'Basics',
  sectionId: 's1',
  awardTypeId: 'RSA',
  subCategoryId: '',
  subcategory: 'Ignored',
  videoId: 'v1',
};

/** Starts tracking a player; the returned function lets it tell an event. */
function play(videoType: string) {
  // One handler is kept per event name, so a second registration for the same name would replace
  // the first.
  const handlers = new Map<string, Handler>();
  const target = document.createElement('div');
  trackVideo(
    { ...article, videoType },
    { mediainfo: { name: 'Film', duration: 90 }, on: (event, handler) => handlers.set(event, handler) },
  );
  // An event that the tracker did not register for is dropped without an error, which the VEX_PLAY
  // step of the first test relies on.
  const tell = (type: string, data?: unknown) => handlers.get(type)?.({ type, target }, { data });
  return { tell, target };
}

test('what happens in a video is reported with all that is known by then', () => {
  const reports = standInTagManager();
  const { tell, target } = play('hosted');
  tell('loadedmetadata');
  // A hosted video has no handler for VEX_PLAY, and loadedmetadata merely stores name and
  // duration, so nothing is reported yet.
  tell('VEX_PLAY', 'play');
  expect(reports).toEqual([]);

  tell('pause');
  tell('play');
  tell('seeked');
  // The tracker tells entering from leaving by the class of the target, as both come as
  // fullscreenchange.
  target.className = 'player vjs-fullscreen';
  tell('fullscreenchange');
  target.className = 'player';
  tell('fullscreenchange');
  expect(reports.map(({ rule }) => rule)).toEqual([
    'Video Pause',
    'Video Play',
    'Video Seeked',
    'Video Fullscreen',
    'Video Normalscreen',
  ]);
  expect(reports[2]?.data).toMatchObject({
    event: {
      eventInfo: { eventName: 'video button', eventAction: 'seeked' },
      category: { subCategory2: '', subCategory3: 'Basics', subCategory4: 'First' },
      attributes: { itemUrl: 'awardtype/RSA/s1/a1' },
    },
    media: {
      attributes: { play: true, pause: true, scrubStop: 'seeked', playWhen: '', volumeChange: '' },
      mediaInfo: { duration: 90, id: 'v1', name: 'Film', type: 'video' },
    },
  });
  // The 22 are the 19 measures that default to an empty text, plus play, pause and playWhen.
  expect(Object.keys(reports[2]?.data.media.attributes ?? {})).toHaveLength(22);
});

test('measures of an interactive video wait for the next report, and its name for the first play', () => {
  const reports = standInTagManager();
  const { tell } = play('wirewax');
  tell('VEX_DWELL_TIME', 12);
  tell('VEX_TIMESTAMP', 34);
  expect(reports).toEqual([]);
  // The first two events have no rule and just store 12 and 34. The jump has one, so its report
  // takes the stored dwell time along. Name and duration are read from the player once hasPlayed
  // is set, hence from the second report on.
  tell('VEX_TIMELINE_JUMP', 5);
  tell('VEX_PLAY', 'play');
  expect(reports.map(({ data }) => data.media)).toMatchObject([
    { attributes: { dwellTime: 12, timelineJump: 5, playWhen: '' }, mediaInfo: { name: '', duration: '' } },
    { attributes: { dwellTime: 12, playWhen: 34 }, mediaInfo: { name: 'Film', duration: 90 } },
  ]);
});
