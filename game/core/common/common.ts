import * as chance from './chance';
import * as geometry from './geometry';
import * as nodes from './nodes';
import * as numberTexts from './number-texts';
import * as speed from './speed';
import * as timeTexts from './time-texts';
import * as values from './values';

/** The small helpers that nearly every level and form uses, in one place to find them. */
export const Common = { ...chance, ...geometry, ...nodes, ...numberTexts, ...speed, ...timeTexts, ...values };
