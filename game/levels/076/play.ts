export { lose, makeUp as win } from '../../gameform/care/dressing-table/play';
