import axios, { AxiosHeaders } from 'axios';
import { toCurl } from './requestLogger';

it('writes a request without anything secret in it', () => {
  const line = toCurl(axios.create(), {
    method: 'post',
    url: 'http://service/v1/auth/login',
    params: { idToken: 'SECRET', lang: 'fr' },
    headers: new AxiosHeaders({ authorization: 'Bearer SECRET' }),
    data: { userName: "l'amie", tokens: { refreshToken: 'SECRET' }, password: 'SECRET' },
  });
  expect(line).not.toContain('SECRET');
  expect(line).toContain('lang=fr');
  expect(line).toContain(`l'\\''amie`);
});
