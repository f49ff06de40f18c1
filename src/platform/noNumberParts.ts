// The engine of iPhones offers the parts of a number, but has none: the app ends with the question. Whoever finds
// no such offer, as the polyfills that come after this, takes the number as a whole.
Reflect.deleteProperty(Intl.NumberFormat.prototype, 'formatToParts');
