import { readdirSync } from 'node:fs';

import { en } from './en';
import { older } from './older';
import type { Texts } from './schema';
import { tables } from './tables';
import { downloads } from './tables.web';

/** What a translation must take over from the English text as it is. */
const FIXED_PARTS = /{{\w+}}|{\w+}|@[A-Z_]+\d?|\*\*|\n|^\s|\s$/g;

/** English ends these in a blank for the app's name, which some languages do not put behind them. */
const LABELS_OF_THE_APP = ['about', 'appversion'];

const englishTexts = new Map([...textsOf(older), ...textsOf(en)]);

function textsOf(branch: Texts, prefix = ''): [path: string, text: string][] {
  return Object.entries(branch).flatMap(([name, value]) =>
    typeof value === 'string' ? [[prefix + name, value]] : textsOf(value, `${prefix}${name}.`),
  );
}

function fixedParts(text = '') {
  return text.match(FIXED_PARTS)?.sort().join() ?? '';
}

function sameFixedParts(path: string, text: string) {
  const english = englishTexts.get(path);
  const trimmed = LABELS_OF_THE_APP.includes(path);
  return (
    fixedParts(trimmed ? text.trim() : text) === fixedParts(trimmed ? english?.trim() : english)
  );
}

function faultyTexts(table: Texts) {
  return textsOf(table)
    .filter(
      ([path, text]) =>
        text.trim() === '' || !englishTexts.has(path) || !sameFixedParts(path, text),
    )
    .map(([path]) => path);
}

test('phones and browsers know every language that has a folder', () => {
  const folders = readdirSync(__dirname).filter(name => !name.includes('.'));

  expect(Object.keys(tables).sort()).toEqual(folders);
  expect(['en', ...Object.keys(downloads)].sort()).toEqual(folders);
});

test('the texts of every table fit the English ones', () => {
  const faults = Object.entries(tables).flatMap(([language, table]) =>
    faultyTexts(table()).map(path => `${language}: ${path}`),
  );

  expect(faults).toEqual([]);
});

test('texts that do not fit are found', () => {
  const table = {
    emailresentto: 'E-Mail gesendet an',
    confirm: '',
    eror: 'Fehler',
    error: 'Fehler',
    enterthecodesenttoemail: 'Gib den Code ein, den wir dir geschickt haben',
    rental: { toast: { info: { attemptCount: 'Versuch {{max}} von {{max}}' } } },
    screens: { dashboard: { living: '({{count}}) laufend' } },
  };

  expect(faultyTexts(table)).toEqual([
    'emailresentto',
    'confirm',
    'eror',
    'enterthecodesenttoemail',
    'rental.toast.info.attemptCount',
  ]);
});
