import { PLAIN_HOSTS } from '../../platform/settings';

interface CfImageOptions {
  /** The size at which the picture is shown. */
  width?: number;
  height?: number;
  /** Anything but "anim" asks for a still of an animated picture. */
  gif?: string;
  skip?: boolean;
}

const WIDTHS = [192, 320, 640, 960, 1280, 1536];
const LARGEST = 1536;

const MARKER = '/cdn-cgi/image/';
const RESIZED = /^(https?:\/\/[^/]+)\/cdn-cgi\/image\/[^/]+(\/.*)$/;

const requestedWidth = ({ width = Number.NaN, height = Number.NaN }: CfImageOptions): number => {
  const shown = Math.min(Math.round(Math.max(width, height)), LARGEST);
  return WIDTHS.find((step) => shown <= step) ?? LARGEST;
};

/** Host and path, or null when it is no address at all. */
const parse = (address: string): string[] | null => {
  try {
    const { protocol, host, pathname, search } = new URL(address);
    return [`${protocol}//${host}`, pathname + search];
  } catch {
    return /^(https?:\/\/[^/]+)(.*)$/.exec(address)?.slice(1) ?? null;
  }
};

/**
 * The address under which a remote picture's host answers it no larger than it is shown. Whatever
 * isn't a remote picture comes back as it is.
 */
export const cfImage = (
  address: string | null | undefined,
  options: CfImageOptions = {},
): string => {
  if (!address) return '';
  if (options.skip || !address.startsWith('http')) return address;
  if (PLAIN_HOSTS.some((host) => address.startsWith(`${host}/`))) return address;

  const plain = address.replace(RESIZED, '$1$2');
  if (plain === address && address.includes(MARKER)) return address;
  const parts = parse(plain.replace(/\/$/, ''));
  if (!parts) return address;

  const wanted = [`width=${requestedWidth(options)}`, 'fit=cover', 'quality=85'];
  wanted.push('onerror=redirect', 'dpr=2');
  if (/\.gif/i.test(plain)) wanted.push(`anim=${(options.gif ?? 'anim') === 'anim'}`);
  const [host, path] = parts;
  return `${host}${MARKER}${wanted.join(',')}${path}`;
};
