import type { Pictures } from '../../../art/picture';
import { rooms } from '../../../art/rooms';
import { withPlaces, withShadows } from '../../gameform/storage/thing-pictures';
import { casePictures, suitcasePictures } from './pictures/cases';
import { forbidden, luggagePictures, pockets, smallPictures } from './pictures/luggage';

const { vanity, wallet, vanityOpen, walletOpen } = casePictures;

export default {
  bedroom: rooms['bedroom']!,
  ...suitcasePictures,
  ...withPlaces({ ...luggagePictures, ...smallPictures, vanity: vanity!, wallet: wallet! }),
  ...pockets,
  ...withShadows({ ...forbidden, vanityOpen: vanityOpen!, walletOpen: walletOpen! }),
} satisfies Pictures;
