// The browser comes inside the package; this makes it unpack its own system libraries as well.
process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs22.x';

/** How Playwright launches it. */
export async function bundledChromium(...ownArguments) {
  const {default: chromium} = await import('@sparticuz/chromium');
  const given = chromium.args.filter(arg => !arg.startsWith('--headless') && arg !== '--single-process');
  return {executablePath: await chromium.executablePath(), args: [...given, ...ownArguments]};
}
