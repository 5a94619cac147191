const { request } = require('node:http');

/** What the bundler answers by itself: the page, scripts, its own pictures, and its line to the browser. */
const OWN =
  /^\/($|\?|favicon|index\.|src\/|node_modules\/|_expo\/|assets\/\?|hot|message|status|symbolicate|inspector|json|debugger-|open-|reload|logs)/;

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
