import common from './common.json';
import login from './login.json';
import shared from './shared.json';

/** What people read before a company is open. */
export default { common, login, shared };
