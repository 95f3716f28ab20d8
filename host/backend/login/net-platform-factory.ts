import { BaseNetPlatform } from './net-platform';

export const NetPlatformFactory = {
  Create: (openId: () => string | null): BaseNetPlatform => new BaseNetPlatform(openId),
};
