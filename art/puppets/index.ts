/** The figures that move. Their pictures are in the bundles that draw them; the cat's are common to all. */
export { cat, catLoses, catPeeks, catWins } from './cat';
export { propOf } from './cat-jokes';
export { catWith, homeCat } from './home-cat';
export { catNaps, houseCat } from './house-cat';
export { light } from './light';
