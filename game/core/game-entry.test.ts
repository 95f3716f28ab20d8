import { expect, it, vi } from 'vitest';
import { advance, Node, scenes } from '../../engine';
import { gameEntry } from './game-entry';
import { LanguageMgr } from './language/language-mgr';

it('has its translations as soon as the line is back', () => {
  for (const method of ['log', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const node = new Node('framework');
  const app = node.addComponent(gameEntry);
  const table = { 设置: { en: 'Settings' } };
  const answers = [new Error('offline'), null];
  vi.spyOn(app.resource, 'loadAsset').mockImplementation((_path, _type, answer) => {
    const error = answers.shift();
    answer?.(error, (error ? null : table) as never);
  });
  scenes.root.addChild(node);
  advance(0);
  expect(LanguageMgr.getStr('设置')).toBe('设置');
  return vi.waitFor(() => {
    advance(1);
    expect(LanguageMgr.getStr('设置')).toBe('Settings');
  });
});
