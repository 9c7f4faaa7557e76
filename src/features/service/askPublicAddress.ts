import { send } from '@/platform/http';
import { settings } from '@/platform/settings';

/** Where the member comes from, as outside services see it; what could not be learned is "". */
export interface PublicAddress {
  ip: string;
  place: string;
}

/** Support asks for it when a member can't reach the site well. */
export async function askPublicAddress(): Promise<PublicAddress> {
  const ip = (await ask(settings.publicIpUrl)).trim();
  // A hotel's network may answer with its own sign-in page.
  if (!/^[\da-f.:]{3,45}$/i.test(ip)) return { ip: '', place: '' };
  return { ip, place: placeIn(await ask(settings.placeOfIpUrl)) };
}

/** The answer is a script that sets a record. It is read, never run: it comes from outside. */
function placeIn(script: string): string {
  try {
    const { cname } = JSON.parse(script.split('=')[1]?.split(';')[0] ?? '');
    return typeof cname === 'string' ? cname : '';
  } catch {
    return '';
  }
}

async function ask(url: string): Promise<string> {
  if (!url) return '';
  const answer = await send({ method: 'GET', url, headers: {}, timeout: 5000 }).catch(() => undefined);
  return answer?.status === 200 ? String(answer.body) : '';
}
