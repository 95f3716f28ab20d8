export { lose, win } from '../../gameform/quiz/play';
