// The browser comes inside the package; this makes it unpack its own system libraries as well.
process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs22.x';

export async function bundledChromium() {
  const {default: chromium} = await import('@sparticuz/chromium');
  return {
    executablePath: await chromium.executablePath(),
    args: chromium.args.filter(arg => !arg.startsWith('--headless') && arg !== '--single-process'),
  };
}
