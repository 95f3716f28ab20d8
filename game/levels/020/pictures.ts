import { furniture } from '../../../art/furniture';
import { draw, ownIds, type Picture, type Pictures } from '../../../art/picture';
import { props } from '../../../art/props';
import { rooms } from '../../../art/rooms';
import { cloth, tableTop } from '../../gameform/storage/furniture';
import { withShadows } from '../../gameform/storage/thing-pictures';
import { extras, parts, stand } from './pictures/bike';

/** A parcel with room for one long cut. */
function long(box: string): Picture {
  const { width, height, markup, density } = furniture[box]!;
  const [across, up] = [1.13, 0.78];
  return draw(width * across, height * up, `<g transform="scale(${across} ${up})">${ownIds(markup)}</g>`, density);
}

export default {
  room: rooms['workshop']!,
  floor: tableTop(['#e3e2da', '#d0cfc8', '#b9b8b4'], '#5a4a4a'),
  cloth: cloth(1300, 224, ['#c4dedd', '#aeccce']),
  ...stand,
  ...withShadows({ ...parts, key: extras['key']!, helmet: extras['helmet']!, can: extras['can']! }),
  ...extras,
  cutter: props['cutter']!,
  parcel: long('boxClosed'),
  box2: long('boxOpen'),
} satisfies Pictures;
