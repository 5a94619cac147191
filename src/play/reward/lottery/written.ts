/** Pictures of the web and pictures that are their own address: nothing that a page could run. */
const PICTURE = /^(https?:\/\/|data:image\/)/i;

const pictureAddress = (address: string) => (PICTURE.test(address) ? address : '');

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  "'": '&#39;',
  '<': '&lt;',
  '>': '&gt;',
};

/** A record's picture, for a quoted attribute of a page's markup. */
export const inMarkup = (address: string) =>
  pictureAddress(address).replace(/[&"'<>]/g, (sign) => ENTITIES[sign] ?? sign);

/** A record's picture, as a text of a page's script. */
export const inScript = (address: string) =>
  JSON.stringify(pictureAddress(address)).replace(/</g, '\\u003c');
