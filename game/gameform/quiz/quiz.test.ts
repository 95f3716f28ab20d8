import { beforeEach, expect, it, vi } from 'vitest';
import { advance, instantiate, Label, scenes, seedRandom, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import type { gameEntry } from '../../core/game-entry';
import { Lite, publishLite } from '../../core/lite';
import { level13 } from '../../levels/013/scene';
import { Answer } from './answer';
import { MINUS, PLUS, TIMES, valueOf } from './problem';
import { SignTrick } from './sign-trick';
import { view_main } from './view-main';

const OPENING = 3.6;

let quiz: view_main;
let offer: { cbClose: () => void; cbLook: () => void; isV: boolean } | null;
let stars: number[];

function pass(seconds: number): void {
  for (let step = Math.round(seconds * 10); step > 0; step--) advance(0.1);
}

function open(): void {
  const root = instantiate(level13);
  quiz = root.findComponent(view_main)!;
  scenes.root.addChild(root);
  pass(OPENING);
}

const read = (digits: string) => [...digits].forEach((Name) => quiz.numberBoard.events.emit('recognizer', { Name }));
const answerRight = () => read(String(valueOf(quiz.question!)));
const figure = (name: string) => quiz.gameEndLayer.node.find(name)!.getComponent(Label)!.text;

// There are no pictures here, and no letters but digits.
vi.spyOn(console, 'warn').mockImplementation(() => {});
Label.translate = (text) => (/^[\d:]*$/.test(text) ? text : '');

beforeEach(() => {
  scenes.root.destroyChildren();
  seedRandom(2);
  [offer, stars] = [null, []];
  publishLite({
    myGame: { stopRecoder: () => {}, currentLevelId: 13 },
    data: { getNextLevel: () => undefined, openNextLevel: () => {}, setLevelStar: (_level: number, earned: number) => stars.push(earned) },
    entity: { showEntity: (_name: string, _parent: Node, data: typeof offer) => (offer = data) },
    ui: { getUIForm: () => null },
  } as unknown as gameEntry);
});

it.each([
  ['one digit for a value below ten', [[7, 7]], 7],
  [
    'two for the others',
    [
      [1, 12],
      [2, 12],
    ],
    12,
  ],
  [
    'a wrong answer, and the next one',
    [
      [3, 12],
      [4, 12],
      [1, 12],
      [2, 12],
    ],
    12,
  ],
  [
    'a digit too many before the right ones',
    [
      [5, 12],
      [1, 12],
      [2, 12],
    ],
    12,
  ],
  [
    'a sign that changes after the first digit: the second alone',
    [
      [1, 12],
      [6, 6],
    ],
    6,
  ],
  [
    'or both',
    [
      [1, 12],
      [8, 27],
    ],
    18,
  ],
] as const)('reads an answer: %s', (_, digits, last) => {
  const answer = new Answer();
  expect(digits.map(([digit, expected]) => answer.take(digit, expected)).at(-1)).toBe(last);
});

it('counts down aloud, once a second', () => {
  const heard: string[] = [];
  Object.assign(Lite, { audio: { playAudio: (name: string) => heard.push(name), playAudioMusic: () => {}, stopMusic: () => {} } });
  open();
  expect(heard).toEqual(['倒计时1', '倒计时1', '倒计时1', '倒计时2']);
});

it('is won with thirty right answers, and every erasure costs five seconds', () => {
  open();
  quiz.clearBtn();
  quiz.clearBtn();
  pass(12);
  while (quiz.question) answerRight();
  expect(['rightNum', 'timedNum', 'failure', 'failureNum', 'zuizhong'].map(figure)).toEqual(['30', '12', '2', '10', '22']);
  expect(stars).toEqual([3]);
});

it('offers more time when the minute is over, and hears nothing meanwhile', () => {
  open();
  platform.isVideoPlaying = true;
  pass(60);
  expect(offer).toBeNull();
  platform.isVideoPlaying = false;
  pass(60);
  expect(offer!.isV).toBe(true);
  answerRight();
  expect(quiz.question).not.toBeNull();
  offer!.cbLook();
  expect([quiz.min.text, quiz.sec.text]).toEqual(['00', '30']);
  pass(30);
  offer!.cbClose();
  expect(quiz.question).toBeNull();
});

it.each([
  [{ a: 2, operator: PLUS, b: 3 }, [TIMES]],
  [{ a: 5, operator: PLUS, b: 3 }, [MINUS, TIMES]],
  [{ a: 5, operator: MINUS, b: 3 }, [PLUS, TIMES]],
] as const)('changes the sign of %o only to one that makes sense, and not after an answer', (problem, others) => {
  open();
  const changes: number[] = [];
  const trick = new SignTrick(quiz, (operator) => changes.push(operator));
  const plan = (then = (): void => {}): void => {
    for (let time = 0; time < 30; time++) {
      trick.plan(problem);
      then();
      pass(2.1);
    }
  };
  plan();
  expect([...new Set(changes)].sort()).toEqual(others);
  const late = changes.length;
  // What changes at once is not late.
  plan(() => trick.lock());
  expect(changes.length - late).toBeLessThan(20);
});
