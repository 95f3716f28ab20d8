export * from './tools/index';
