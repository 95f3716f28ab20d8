export { lose, win } from '../013/play';
