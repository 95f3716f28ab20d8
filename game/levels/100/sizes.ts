/** What the scene and its drawings agree on: the parts of the hood on the workbench, and their share of that in the hood. */
export const sizes = {
  hood: [600, 360],
  shell: [640, 284],
  controls: [620, 96],
  filter: [540, 222],
  impeller: [340, 340],
  plate: [540, 222],
  cup: [330, 230],
} as const;
