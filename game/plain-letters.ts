/**
 * The renderer would load a table of letters that carry marks as soon as it is there: a fifth of a second on a cheap phone.
 * None of our texts has such letters.
 */
Reflect.deleteProperty(Intl, 'Segmenter');
