// Serves the running app, on the port that PORT names or else on 8081: `npm start`
process.argv.splice(2, 0, 'serve', '--port', process.env.PORT || '8081');
await import('metro/private/cli');
