const {createServer} = require('node:net');

const findFreePort = (host = 'localhost') =>
  new Promise((resolve, reject) => {
    const server = createServer().on('error', reject);
    server.listen(0, host, () => {
      const {port} = server.address();
      server.close(() => resolve(port));
    });
  });

module.exports = {findFreePort};
