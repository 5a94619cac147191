const { subscribe } = require('node:diagnostics_channel');
const { request } = require('node:http');

/** What the bundler answers by itself: the page (for gifts' links, too), scripts, its own pictures, and its tools. */
const OWN =
  /^\/($|\?|eatting\/|favicon|index\.|src\/|node_modules\/|_expo\/|assets\/\?|message|status|symbolicate|inspector|json|debugger-|open-|reload|logs)/;

/** The game's embedded pages have no origin, and the bundler refuses that before anybody else hears of the request. */
subscribe('http.server.request.start', ({ request: { headers, url } }) => {
  if (headers.origin === 'null' && !OWN.test(url)) delete headers.origin;
});

/** Puts the bundler before the game's server on `port`: all other requests go there. */
exports.passOn = (port) => (bundler) => (call, reply, next) => {
  if (OWN.test(call.url)) return bundler(call, reply, next);
  const { method, headers, url: path } = call;
  const onwards = request({ host: 'localhost', port, method, headers, path }, (answer) => {
    reply.writeHead(answer.statusCode, answer.headers);
    answer.pipe(reply);
  });
  onwards.on('error', next);
  call.pipe(onwards);
};
