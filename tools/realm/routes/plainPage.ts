// A page of the realm's own, for a person who has followed a link. `body` is markup of ours, never anything that was sent.

export function plainPage(status: number, body: string): Response {
  const page = `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,"><title>Ostravel</title>
<body style="margin:0;height:100vh;display:grid;place-content:center;text-align:center;background:#14110d;color:#eadfc8;font:20px/1.5 Georgia,serif">
${body}`;
  const headers = {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
    'Referrer-Policy': 'no-referrer',
  };
  return new Response(page, { status, headers });
}
