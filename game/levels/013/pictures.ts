import type { Pictures } from '../../../art/picture';
import { quizPictures } from '../../gameform/quiz/pictures/quiz';

export default quizPictures(['#7fd6d0', '#3aa9ae'], ['#8adcd2', '#3fb0b2']) satisfies Pictures;
