import type { FastifyInstance } from 'fastify';

const page = (title: string, text: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} · Glacette</title>
<style>
  body { max-width: 34em; margin: 3em auto; padding: 0 1.5em; font: 17px/1.6 sans-serif; color: #5b3a3a; background: #fff7ef }
  h1 { color: #ff6e9e }
</style>
<h1>${title}</h1>
${text}
<p><a href="/">Back to the game</a></p>
</html>`;

/** What the game links to while no real addresses are set. */
const PAGES = {
  '/pages/terms': page(
    'Terms of use',
    '<p>Glacette is a free game. Play it, enjoy it, and be kind to one another. Money and gems exist only inside the game.</p>',
  ),
  '/pages/privacy': page(
    'Privacy policy',
    '<p>This server keeps your progress, the names you give yourself and your pets, and the messages that you send to our support. A cookie lets it know you again. Nothing is passed on, and nothing is sent anywhere else.</p>',
  ),
  '/pages/channel': page(
    'Our channel',
    '<p>Thank you for subscribing! Go back to the game: a small present is waiting there.</p>',
  ),
};

export const servePages = (app: FastifyInstance) => {
  for (const [path, html] of Object.entries(PAGES)) {
    app.get(path, (_, reply) => reply.type('text/html; charset=utf-8').send(html));
  }
};
