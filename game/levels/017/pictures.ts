import type { Pictures } from '../../../art/picture';
import { quizPictures } from '../../gameform/quiz/pictures/quiz';

export default quizPictures(['#ffb09a', '#f2675c'], ['#ffa995', '#ee7466']) satisfies Pictures;
