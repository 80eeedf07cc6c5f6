import { chromium } from '@playwright/test'; import fs from 'node:fs';
import { serve } from '@hono/node-server'; import { serveStatic } from '@hono/node-server/serve-static'; import { Hono } from 'hono';
import { BackEnds } from '/work/main/e2e/BackEnds'; import { MemberApp } from '/work/main/e2e/MemberApp';
const { SourceMapConsumer } = require('source-map');
async function main(){
process.chdir('/tmp/proof'); const dir=process.argv[2]!; const site=new Hono(); site.use(serveStatic({root:dir})); serve({fetch:site.fetch,port:9699});
const b=await chromium.launch({executablePath:'/usr/bin/chromium'});
const c=await b.newContext({baseURL:'http://localhost:9699',viewport:{width:390,height:844}}); const page=await c.newPage();
const s=await c.newCDPSession(page); await page.goto('/no-app.txt'); await s.send('Emulation.setCPUThrottlingRate',{rate:4});
await s.send('Profiler.enable'); await s.send('Profiler.setSamplingInterval',{interval:300});
const app=new MemberApp(page,BackEnds.at(9682),'ios','none');
page.on('response',r=>{ if(r.url().includes('user/preferences')) s.send('Profiler.start'); });
await app.openSignedIn(); await page.waitForSelector('[data-testid="Today, tab, 1 of 4"]');
const {profile}=await s.send('Profiler.stop') as any;
const maps:any={}; const jsdir='/tmp/proof/'+dir+'/_expo/static/js/web/';
for(const f of fs.readdirSync(jsdir).filter(f=>f.endsWith('.js')))maps[f]=await new SourceMapConsumer(JSON.parse(fs.readFileSync(jsdir+f+'.map','utf8')));
const nodes=new Map<any,any>(profile.nodes.map((n:any)=>[n.id,n])); const self:any={};
profile.samples.forEach((id:any,i:any)=>{self[id]=(self[id]??0)+profile.timeDeltas[i]/1000});
const g:any={},fn:any={};
for(const [id,t] of Object.entries<any>(self)){const n=nodes.get(+id); const f=n.callFrame; const file=f.url.split('/').pop(); let k=f.functionName;
 if(maps[file]){const o=maps[file].originalPositionFor({line:f.lineNumber+1,column:f.columnNumber}); const src=(o.source??'?').replace(/^.*node_modules\//,'nm/').replace(/^\//,''); const p=src.split('/'); k=p.slice(0,p[1]?.startsWith('@')?3:2).join('/'); const q=src+':'+o.line+' '+f.functionName; fn[q]=(fn[q]??0)+t;}
 g[k]=(g[k]??0)+t;}
const top=(o:any,n:number)=>Object.entries<any>(o).sort((a,b)=>b[1]-a[1]).slice(0,n).forEach(([k,t])=>console.log(t.toFixed(0).padStart(6),k));
top(g,22);console.log('---');top(fn,25); process.exit();}
main();
