type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export function basicAuthorization(phone: string, token: string) {
  return `Basic ${btoa(`${phone}:${token}`)}`;
}

export function jsonOptions(phone: string, token: string, method: Method = 'GET', body?: object) {
  const headers: Record<string, string> = {
    Accept: 'application/json',
    Authorization: basicAuthorization(phone, token),
  };
  if (method !== 'GET') headers['Content-Type'] = 'application/json';
  return { method, headers, body: body && JSON.stringify(body) };
}
