import { html, raw } from 'hono/html'

const style = `
  :root { color: #4b4f57; background: #fff; font: 17px/1.75 Nunito, system-ui, 'PingFang SC', 'Noto Sans CJK SC', 'Microsoft YaHei', sans-serif }
  body { box-sizing: border-box; max-width: 46rem; margin: 0 auto; padding: 2.5rem 1.75rem 5rem; text-wrap: pretty; text-autospace: normal }
  h1, h2, th { color: #282b31; line-height: 1.35 }
  h1 { margin: 0 0 .25rem; font-size: 2rem }
  h2 { margin: 2.25rem 0 .5rem; font-size: 1.25rem }
  p, ul { margin: .5rem 0 }
  ul { padding-left: 1.25rem }
  li { margin: .35rem 0 }
  li::marker { color: #32cdff }
  a { color: #007fb0; text-underline-offset: .2em }
  table { width: 100%; margin: 1rem 0; border-spacing: 0 }
  th, td { padding: .6rem 1rem .6rem 0; border-bottom: 1px solid #e7e8ea; text-align: left; vertical-align: top }
  td:first-child { width: 40% }
  .date, time { color: #6b7280; font-size: .875rem }
  .date { margin-bottom: 1.5rem }
  .titled-outside h1 { display: none }
  .messages { padding: 0; list-style: none }
  .messages strong { display: inline-block; min-width: 7rem; color: #282b31; font-size: 1.5rem; letter-spacing: .08em }

  button { padding: .6rem 1.5rem; border: 0; border-radius: 2rem; color: #fff; background: #32cdff; font: inherit; font-weight: 700; cursor: pointer }
  button.other { color: #27bffa; background: #d4f5ff }
  small { color: #999ea8 }
  .shop, .desk { max-width: none; min-height: 100vh; padding: 1.25rem; background: #eef8fc }
  .shop main, .desk article { overflow: hidden; border-radius: 1.75rem; background: #fff; box-shadow: 0 .4rem 1.5rem rgb(40 90 120 / .08) }
  .shop main { max-width: 26rem; margin: 0 auto; padding-bottom: 1.75rem; text-align: center }
  .shop img { display: block; width: 100%; aspect-ratio: 16 / 10; margin-bottom: 1.5rem; object-fit: cover }
  .shop h1 { padding: 0 1.5rem; font-size: 1.5rem }
  .shop p, .shop ul { margin: 1rem 2rem 1.5rem; text-align: left }
  .shop ul { padding: 0; list-style: none }
  .shop li { padding-left: 1.9rem; background: url(/media/icons/check_on.svg) 0 .3rem / 1.25rem no-repeat }
  .shop button { width: calc(100% - 4rem); margin-bottom: .75rem; padding: .9rem; font-size: 1.125rem }
  .shop .thanks { margin-bottom: 0; color: #282b31; font-size: 1.25rem; font-weight: 700 }
  .desk main { max-width: 62rem; margin: 0 auto }
  .desk article { margin: 1.25rem 0; padding: 1.5rem 1.75rem }
  .desk h2 { margin: 0 }
  .desk h2 small { margin-left: .5rem; font-weight: 400 }
  .desk .answers { display: flex; flex-wrap: wrap; gap: 1rem; align-items: center; margin: 1rem 0 }
  .desk img, .desk video { height: 12rem; max-width: 100%; border-radius: .75rem; background: #f8f9fa }
  .desk button { margin: 0 .5rem .5rem 0 }
`

type Page = { title: string; language?: string; className?: string }

/** The school's own pages, readable by themselves and inside the app. */
export const page = ({ title, language = 'en', className = '' }: Page, content: unknown) => html`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(style)}</style>
  </head>
  <body class="${className}">${content}</body>
</html>`
