/*
 * Joins both English tables; `TextKey` derives the valid keys from the result.
 */
import company from './company';
import start from './start';

export default { ...start, ...company };
