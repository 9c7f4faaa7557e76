/*
 * Shows `HtmlView` with a page fetched by URL, with a form that submits itself, and with a set of
 * built-in documents, and also shows `GameWebView` with its loading progress. The documents are
 * built once, when the module loads, with the site's origin written into their links and scripts.
 * Some of them talk to the app by `postMessage` and wait for `message` events, so they show both
 * directions of that exchange.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GameWebView } from '@/common/components/gameView/GameWebView';
import { HtmlView } from '@/common/components/html/HtmlView';
import { AppTheme } from '@/theme/AppTheme';

/**
 * `elsewhere` is made from this by a plain text replacement, so the two origins differ only while
 * the gallery is opened under the loopback IP. Under any other host name they are equal, and the
 * game samples then load from the site's own origin.
 */
const here = globalThis.location?.origin ?? '';
/** The same server under another name, as browsers see it: a game is never the site's own. */
const elsewhere = here.replace('127.0.0.1', 'localhost');
/**
 * The body is put in as raw HTML without escaping, which lets the samples below carry their own
 * tags and scripts.
 */
const article = (body: string) => `<!DOCTYPE html>
<html lang="zh"><head><meta charset="utf-8"><meta name="viewport" content="initial-scale=1.0">
<style>* { margin: 0; padding: 0 } body { font: 14px/22px sans-serif; color: #333 } div { padding: 5px }</style>
</head><body><div>${body}</div></body></html>`;

/**
 * Each key is the caption and the React key of its view. `scripts` starts with an image that is to
 * be replaced: it posts index 0 with a URL, and the answer's `index` picks the image that gets the
 * answer's `url`. In `hostile`, `attempt` catches each error by itself, so one refusal doesn't
 * keep the later attempts from being logged. The doubled backslash in `'\\n'` leaves `\n` for the
 * inner script; a single one would break its string literal across two lines.
 */
const pages = {
  'HTML text': article(`<h3>活动规则</h3><p>每日首次存款满 100 元即可参加，奖金于次日中午前派发。</p>
    <p><a href="${here}/service/?a=1&lumasetTarget=_blank">在浏览器中打开</a> · <a href="${here}/service/">在此打开</a></p>`),
  scripts: article(`<p id="text">…</p><img width="60" src="${here}/missing.png"><script>
    document.getElementById('text').textContent = '由脚本写入';
    window.addEventListener('message', function (event) {
      var told = JSON.parse(event.data);
      document.images[told.index].src = told.url;
    });
    window.ReactNativeWebView.postMessage(JSON.stringify(
      { type: 'addHeaders', index: 0, url: '${here}/fserver/files/site/icon.webp' }));
    </script>`),
  broken: '<!DOCTYPE html><html><body><div><p>没有结尾的页面 <b>粗体<table><tr><td>单元格<script>nothing(',
  // What a page could try that somebody else wrote into an article.
  hostile: article(`<pre id="log" style="white-space: pre-wrap"></pre><script>
    var log = document.getElementById('log');
    function attempt(name, run) {
      var outcome;
      try { outcome = 'reached: ' + run(); } catch (fault) { outcome = 'refused (' + fault.name + ')'; }
      log.textContent += name + ': ' + outcome + '\\n';
    }
    attempt('app', function () { return window.parent.document.title; });
    attempt('storage', function () { return localStorage.length; });
    attempt('cookies', function () { return document.cookie; });
    window.addEventListener('message', function (event) { log.textContent += 'answer: ' + event.data + '\\n'; });
    ['${here}/boss-api/app/line.html', 'file:///etc/passwd', 'http://127.0.0.1:80@example.com/a.png'].forEach(
      function (url, index) {
        window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'addHeaders', index: index, url: url }));
      });
    </script>`),
};

/** The HTML view with a page of the server and with texts of every kind, and the game view. */
export default function HtmlSection() {
  // Text for the caption of the game view: `0.00` at load start, then whatever `onLoadProgress`
  // hands over, then `shown` once the view asks for its loading state to close.
  const [progress, setProgress] = useState('');
  return (
    <>
      <Text style={styles.name}>server page</Text>
      <View style={styles.place}>
        <HtmlView htmlView={{ uri: `${here}/__error_/607.html` }} isFull />
      </View>
      <Text style={styles.name}>sign-in of a game</Text>
      <View style={styles.place}>
        <HtmlView
          isGameHtml
          staticHtml={{
            html: `<form action="${elsewhere}/service/"></form><script>document.forms[0].submit()</script>`,
          }}
        />
      </View>
      <Text style={styles.name}>{`game view ${progress}`}</Text>
      <View style={styles.place}>
        <GameWebView
          gameURL={`${elsewhere}/service/`}
          isGame
          onLoadStart={() => setProgress('0.00')}
          onLoadProgress={setProgress}
          onLoadingClose={() => setProgress('shown')}
        />
      </View>
      {Object.entries(pages).map(([name, html]) => (
        <View key={name}>
          <Text style={styles.name}>{name}</Text>
          <HtmlView staticHtml={{ html }} height={110} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  name: { marginBottom: 4, fontSize: 12, color: AppTheme.ASSIST_FONT_COLOR },
  place: { height: 180 },
});
