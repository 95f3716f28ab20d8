import { ImageSource, Texture } from 'pixi.js';
import { SpriteFrame } from '../../../engine';

const pictures = new Map<string, Promise<SpriteFrame>>();

/** A picture from any address, loaded once. Its server has to let other sites read it. */
export function pictureAt(url: string): Promise<SpriteFrame> {
  const known = pictures.get(url);
  if (known) return known;
  const loading = load(url);
  pictures.set(url, loading);
  loading.catch(() => pictures.delete(url));
  return loading;
}

async function load(url: string): Promise<SpriteFrame> {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  const { naturalWidth: width, naturalHeight: height } = image;
  return new SpriteFrame(url, new Texture({ source: new ImageSource({ resource: image }) }), width, height);
}
