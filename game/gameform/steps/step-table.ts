/** One step of a level: who works, and on what. */
export interface Step {
  /** The name of its tool; without one it is the finger's turn. */
  tool?: string;
  /** The layers that it paints or wipes. */
  works?: string | readonly string[];
  /** Things of this name that it puts in their places: drops, or pieces. */
  puts?: string;
  /** So many reports until it is done: one for each piece, one for all drops. */
  times?: number;
  /** How wide the finger or the tool is on its layers. */
  brush?: number;
}

interface Row {
  step: number;
  maxStep: number;
  /** Reports so far. */
  curStep: number;
}

export interface PutRow extends Row {
  targetName: string;
}

export interface LayerRow extends Row {
  ticketArr?: readonly string[];
  tool?: string;
  brush?: number;
}

export interface StepTables {
  /** The tool of each step; '' for the finger. */
  mToolsArr: readonly string[];
  /** By tool. */
  putStepObj: Readonly<Record<string, PutRow>>;
  /** By step. */
  ticketStepObj: Readonly<Record<number, LayerRow>>;
}

/** The two tables that a level counts in, made anew for each play. */
export function tablesOf(steps: readonly Step[]): StepTables {
  const putStepObj: Record<string, PutRow> = {};
  const ticketStepObj: Record<number, LayerRow> = {};
  for (const [step, { tool, works, puts, times: maxStep = 1, brush }] of steps.entries()) {
    const count = { step, maxStep, curStep: 0 };
    if (tool && puts) putStepObj[tool] = { ...count, targetName: puts };
    else ticketStepObj[step] = { ...count, tool, brush, ticketArr: works === undefined ? undefined : [works].flat() };
  }
  return { mToolsArr: steps.map(({ tool = '' }) => tool), putStepObj, ticketStepObj };
}
