import * as award from '../interface/award-things.ts';
import * as camera from '../interface/camera.ts';
import { panorama } from '../places/panorama.ts';
import { softStage } from '../places/soft-stage.ts';
import { fanBubble } from '../props/fan-table.ts';
import * as letters from '../props/letters.ts';
import { PUZZLE_KEYS, puzzlePart } from '../props/puzzle-pet.ts';
import { numbered, shipped } from './files.ts';

const attendance = [
  shipped('calendar', 240, letters.calendarSign),
  ...numbered(4, (n) => shipped(`day${n * 6}Gift`, 240, () => letters.wayGift(n))),
  shipped('gaugeBg', 1080, letters.trackGround),
  shipped('gauge', 1080, letters.trackFill),
  shipped('gaugeBorder', 1080, letters.trackFrame),
  shipped('letterBackground', 946, letters.envelopeBack),
  shipped('letterFront', 946, letters.envelopeFront),
  shipped('letterBg', 851, letters.stampSheet),
  shipped('letterDeco', 851, letters.sheetFlowers),
  shipped('attendanceBg', 1080, letters.anniversary),
  ...numbered(4, (n) =>
    shipped(`secondCake${n}`, 400, () => letters.anniversaryCake(n - 1, false)),
  ),
  ...numbered(5, (n) =>
    shipped(`secondCakeho${n}`, 400, () => letters.anniversaryCake(n - 1, true)),
  ),
  shipped('fanArtBG', 1080, letters.galleryWall),
  shipped('fanArtMemo', 932, letters.galleryMemo),
];

const puzzle = PUZZLE_KEYS.map((key) => shipped(key, puzzlePart(key).width, () => puzzlePart(key)));

const recap = [
  shipped('recapAwardsTitle', 908, award.awardsTitle),
  shipped('recapResultBg', 1080, () => softStage('night')),
  shipped('recapRaceBackground', 1080, () => softStage('lavender')),
  shipped('recapResultUI', 981, award.numberPanel),
  shipped('recapResultShareButton', 240, award.shareButton),
  shipped('recapWitchPotGameModeIcon', 240, award.witchSign),
  shipped('recapMegaMartGameModeIcon', 240, award.bigCartSign),
  ...['1st', '2nd', '3rd'].map((rank, i) =>
    shipped(`recapTrophy${rank}`, 240, () => award.trophy(i + 1)),
  ),
  shipped('recapRankingPill', 420, award.rankPill),
  shipped('recapBanner', 1400, award.runningBanner),
];

const photos = [
  shipped('catchBackground', 1600, () =>
    panorama({
      width: 1536,
      height: 2400,
      wall: '#d9f0ff',
      accent: '#ff9db5',
      counter: '#b9e5c6',
      edge: 0.7,
      wares: ['potted-plant', 'books', 'teddy-bear', 'wrapped-gift'],
    }),
  ),
  shipped('catchResultBackground', 1080, () => softStage('sky')),
  shipped('catchFrame', 780, camera.finder),
  shipped('catchStatusBar', 1132, camera.verdictBar),
  shipped('catchSuccess', 120, camera.goodDot),
  shipped('catchFail', 120, camera.badDot),
  shipped('catchBottomBar', 1080, camera.cameraBack),
  shipped('catchCameraButton', 300, camera.shutter),
  shipped('catchTimer', 200, camera.stopwatch),
  shipped('catchReady', 640, () => camera.splashWord('Ready?', '#5c93ff')),
  shipped('catchGo', 640, () => camera.splashWord('Go!', '#ff5d86')),
  shipped('catchGood', 640, () => camera.splashWord('Good!', '#43b97a')),
  shipped('catchOops', 640, () => camera.splashWord('Oops!', '#ff8f4a')),
  shipped('catchEnd', 640, () => camera.splashWord('The end!', '#a585ee')),
  shipped('catchBubble', 800, fanBubble),
  shipped('catchResult8cutBg', 1020, camera.photoSheet),
  shipped('catchDecorSticker', 1000, camera.gridStickers),
  shipped('catchPerfectBadge', 760, camera.perfectBadge),
];

export const events = [...attendance, ...puzzle, ...recap, ...photos];
